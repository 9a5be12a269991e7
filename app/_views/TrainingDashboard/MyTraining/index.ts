export { MyTraining, MyTraining as default } from './MyTraining';
