export { AdditionalFilterOptions } from './AdditionalFilterOptions/AdditionalFilterOptions';
export { SearchFields } from './SearchFields';
