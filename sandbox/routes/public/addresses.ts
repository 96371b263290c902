import type { AddressBody } from '@/types/address';
import { addresses, addressesOf, defaultAddressOf, type MemberAddress } from '../../data/addresses';
import { found, refuse } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';
import { newId } from '../../kit/random';
import { now } from '../../kit/time';

const BOOK_SIZE = 10;

const ownAddress = (call: Call) =>
  found(
    addressesOf(call.member).find(({ _id }) => _id === call.param('id')),
    'Address',
  );

function completeBody(call: Call): AddressBody {
  const body = call.body<AddressBody>();
  const { name, contact_person, phone, street1, country, province, city, district } = body;
  if (
    !name ||
    !contact_person ||
    !phone ||
    !street1 ||
    !country?.id ||
    !province?.id ||
    !city?.id ||
    !district?.id
  ) {
    refuse(400, 'INVALID_ADDRESS', 'The address is incomplete');
  }
  const required = { name, contact_person, phone, street1, country, province, city, district };
  // A changed address without a pin loses the one that it had.
  return { address_from_map: undefined, ...body, ...required };
}

/** A book that holds any address has exactly one default: the chosen one, else the present one, else the first. */
function settleDefault({ member }: Call, chosen?: MemberAddress) {
  const book = addressesOf(member);
  const main = chosen ?? defaultAddressOf(member) ?? book[0];
  for (const address of book) address.is_default = address === main;
}

function saved(call: Call, address: MemberAddress) {
  settleDefault(call, address.is_default ? address : undefined);
  return Object.assign(address, { updated_at: now() });
}

export const routes: Routes = {
  'GET /users/me/addresses': ({ member }) => [{ _id: member._id, address: addressesOf(member) }],

  'POST /addresses': (call) => {
    if (addressesOf(call.member).length >= BOOK_SIZE)
      refuse(400, 'ADDRESS_LIMIT', `You can keep at most ${BOOK_SIZE} addresses`);
    const kept = {
      _id: newId(),
      user_id: call.member._id,
      status: 'active',
      is_deleted: false,
      created_at: now(),
      __v: 0,
    };
    return saved(call, addresses.add({ ...completeBody(call), ...kept }));
  },

  'PUT /addresses/:id': (call) => saved(call, Object.assign(ownAddress(call), completeBody(call))),

  'PUT /address/:id/default': (call) => saved(call, Object.assign(ownAddress(call), { is_default: true })),

  'DELETE /addresses/:id': (call) => {
    const { _id } = ownAddress(call);
    addresses.remove((address) => address._id === _id);
    settleDefault(call);
    return { _id };
  },
};
