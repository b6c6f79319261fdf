export { startRegulatoryFlow } from './flow';
export { withPendingOcrCheck } from './with-pending-ocr-check';
