import { aurelots } from './aurelots';
import { brands } from './brands';
import { campaigns } from './campaigns';
import { categories } from './categories';
import { flashSales } from './flashSales';
import { products } from './products';
import { search } from './search';

export const catalogService = {
  ...products,
  ...search,
  ...categories,
  ...brands,
  ...campaigns,
  ...flashSales,
  ...aurelots,
};
