/*
 * Plays two services that work together: the remote configuration names a title and a campaign for
 * each placement, and the recommendation route answers for such a campaign id with product codes.
 */
import { buyableProducts } from '../../data/catalog/products';
import { json } from '../../kit/answers';
import type { Routes } from '../../kit/call';
import { dice } from '../../kit/random';

const RAIL_LENGTH = 10;

/**
 * The values are strings, even the flags and the nested data, which the reader has to parse again.
 */
const REMOTE_CONFIG = {
  smart_reco_status_ID: 'true',
  smart_reco_data_ID: JSON.stringify({
    homepage: { title: 'Pilihan Spesial Untukmu', campaignID: ['11'] },
    productDetail: { title: 'Kamu Mungkin Juga Suka', campaignID: ['12'] },
  }),
  smart_reco_status_VN: 'true',
  smart_reco_data_VN: JSON.stringify({
    homepage: { title: 'Dành Riêng Cho Bạn', campaignID: ['21'] },
    productDetail: { title: 'Có Thể Bạn Cũng Thích', campaignID: ['22'] },
  }),
};

/** Plays the remote configuration and the recommendation service that its placements name. */
export const routes: Routes = {
  'GET /sdk/firebase/remote-config': () => json(REMOTE_CONFIG),

  'GET /sdk/insider/recommendations/:id': (call) => {
    const id = call.param('id');
    // Relies on the ids above: '21' and '22' belong to Vietnam and draw on its products, while any
    // other first digit means Indonesia.
    const products = buyableProducts(id.startsWith('2') ? 'vn' : 'id');
    const picked = dice(`recommendation ${id}`).some(products, RAIL_LENGTH);
    return json({ data: picked.map((product) => ({ groupcode: product.id })) });
  },
};
