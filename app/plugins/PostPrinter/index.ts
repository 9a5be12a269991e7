export { PostPrinter } from './PostPrinter';
export { useIsPostPrinterPluginActive } from './useIsPostPrinterPluginActive';
