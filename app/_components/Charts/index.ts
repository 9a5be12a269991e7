export { AreaSpline, preloadAreaSpline } from './AreaSpline';
export { Chart } from './Chart';
export { PieChart } from './PieChart';
