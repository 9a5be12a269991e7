export { AreaSpline } from './AreaSpline';
export { Chart } from './Chart';
export { PieChart } from './PieChart';
