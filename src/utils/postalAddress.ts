type Region = { name?: string | null } | null;

interface AddressParts {
  street1?: string | null;
  street2?: string | null;
  district?: Region;
  city?: Region;
  province?: Region;
  postal_code?: string | number | null;
}

export function parseAddress(address: AddressParts | null | undefined) {
  const { street1, street2, district, city, province, postal_code } = address ?? {};
  return [street1, street2, district?.name, city?.name, province?.name, postal_code]
    .filter(Boolean)
    .join(', ');
}

/** Reads a geocoding result's components by their place from the end, where the postal code stands. */
export function parseGoogleAddress(components: readonly { long_name?: string }[]) {
  const fromEnd = (place: number) => components[components.length - place]?.long_name || null;
  return {
    postal_code: fromEnd(1),
    country: fromEnd(2),
    province: fromEnd(3),
    city: fromEnd(4),
    district: fromEnd(5),
    subdistrict: fromEnd(6),
  };
}
