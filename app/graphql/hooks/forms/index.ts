export { useForm } from './useForm';
export { useForms } from './useForms';
export { useLazyForm } from './useLazyForm';
export { useRenewForm } from './useRenewForm';
