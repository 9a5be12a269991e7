export { RouteTab } from './RouteTab';
export { TabContextProvider, useTabContext } from './TabContext';
export { TabPanel } from './TabPanel';
export { Tabs } from './Tabs';
