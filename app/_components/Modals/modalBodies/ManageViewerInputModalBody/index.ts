export {
  ManageViewerInputModalBody,
  ManageViewerInputModalBody as default,
} from './ManageViewerInputModalBody';
