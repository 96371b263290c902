import { aurelots } from './aurelots';

export const catalogService = {
  ...aurelots,
};
