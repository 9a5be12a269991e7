export { ModalType } from './ModalType';
export { useModal } from './useModal';
