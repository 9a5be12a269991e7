export { useForm } from './useForm';
export { useForms } from './useForms';
export { useLazyForm } from './useLazyForm';
export { useRefetchForm } from './useRefetchForm';
