export { useTrainingContext } from './TrainingContext';
export { withTrainingContextProvider } from './withTrainingContextProvider';
