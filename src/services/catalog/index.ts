import { aurelots } from './aurelots';
import { banners } from './banners';
import { brands } from './brands';
import { campaignPages } from './campaignPages';
import { campaigns } from './campaigns';
import { categories } from './categories';
import { flashSales } from './flashSales';
import { products } from './products';
import { search } from './search';
import { shelves } from './shelves';
import { wishlist } from './wishlist';

export const catalogService = {
  ...products,
  ...search,
  ...categories,
  ...brands,
  ...campaigns,
  ...flashSales,
  ...aurelots,
  ...banners,
  ...campaignPages,
  ...shelves,
  ...wishlist,
};
