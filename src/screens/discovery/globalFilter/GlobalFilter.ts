import { GlobalFilterModal } from './GlobalFilterModal';
import { GlobalFilterTab } from './GlobalFilterTab';

export const GlobalFilter = { Tab: GlobalFilterTab, Modal: GlobalFilterModal };
