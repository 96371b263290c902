import { device } from '@/platform/device';
import { facebook } from '@/platform/facebook';
import type { Cart } from '@/types/cart';
import type { Order } from '@/types/order';
import { getListProductsInfo, parseProductContent } from '@/utils/lineSummaries';
import { tracker } from '../tracker';
import { asAmount, asText, currencyCode } from '../values';

export const facebookInitiateCheckout = tracker((cart: Cart) => {
  const lines = getListProductsInfo(cart.products);
  facebook.logEvent(
    'fb_mobile_initiated_checkout',
    {
      fb_currency: currencyCode(),
      fb_content_type: 'product',
      fb_content_id: lines.contentsId.join(','),
      fb_content: JSON.stringify(lines.contents),
      Category_Parent: lines.categoriesParent.join(','),
      Category_Child: lines.categoriesChild.join(','),
      Category_GrandChild: lines.categoriesGrandChild.join(','),
      App_Version: device.appVersion,
      Quantity: String(lines.totalQuantity),
    },
    asAmount(cart.total_amount_after_discount),
  );
});

export const facebookPurchase = tracker((order: Order) => {
  const lines = getListProductsInfo(order.products);
  const { contentId, categoryParent, categoryChild } = parseProductContent(order.products);
  const paid =
    asAmount(order.total_paid) || asAmount(order.gross_amount) || asAmount(order.activedPayment?.total_paid);
  facebook.logPurchase(paid, currencyCode(), {
    fb_content_type: 'product',
    fb_content: JSON.stringify(contentId),
    Product_Id: lines.productsId.join(','),
    Product_Name: lines.productsName.join(','),
    Order_Id: asText(order._id || order.id_order),
    Category_Parent: categoryParent.join(','),
    Category_Child: categoryChild.join(','),
    Brand: lines.brands.join(','),
  });
});
