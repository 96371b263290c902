import { isRecord, textAt } from './records';
import { capitalizeFirstLetter } from './text';

/** A variant's attributes by kind. An order line's also holds the variant's own `id` and `name`. */
type AttributeMap = object | null | undefined;

const attributesOf = (map: AttributeMap) =>
  Object.entries(map ?? {}).flatMap(([key, entry]: [string, unknown]) => {
    if (!isRecord(entry) || !(entry.name || entry.value)) return [];
    const id = String(entry.id ?? '');
    return { key, id, name: textAt(entry, 'name') ?? '', value: textAt(entry, 'value') ?? '' };
  });

const specifiedAttributesOf = (map: AttributeMap) =>
  attributesOf(map).filter(({ key }) => key !== 'non_specify');

const WEB_ADDRESS = /https?:\/\/\S+/;

/** A shade's swatch travels inside the text, as its first address. */
function splitSwatch(joined: string) {
  const imageUrl = joined.match(WEB_ADDRESS)?.[0] ?? '';
  return { imageUrl, text: imageUrl ? joined.replace(imageUrl, '').trim() : joined };
}

interface VariantTextOptions {
  /** "shade : Rose" in place of "Rose". */
  keyLabels?: boolean;
  joiner?: string;
  reversedKeys?: boolean;
  /** An attribute that has a value shows that value without its name. */
  valuesOnly?: boolean;
  hideValues?: boolean;
}

/** The variant line under a product. Attributes that have a value, such as a swatch, stand first. */
export function getCombinationAttributeValue(map: AttributeMap, options: VariantTextOptions = {}) {
  const { keyLabels, joiner = ', ', reversedKeys, valuesOnly, hideValues } = options;
  const inOrder = <Item>(items: Item[]) => (reversedKeys ? items.reverse() : items);
  const attributes = inOrder(specifiedAttributesOf(map));

  const pieces: string[] = [];
  for (const { key, name, value } of attributes) {
    const label = keyLabels ? `${key} : ${name}` : name;
    if (value) pieces.unshift([!hideValues && value, !valuesOnly && label].filter(Boolean).join(' '));
    else pieces.push(label);
  }

  return {
    ...splitSwatch(pieces.join(joiner)),
    value: attributes.find(({ key }) => key === 'shade')?.value ?? '',
    keyname: String(inOrder(Object.keys(map ?? {})).at(-1)),
  };
}

type Variant = { attributes?: AttributeMap } | null;

/** "size : 30 ml - shade : Rose" */
export const variantText = (variant?: Variant) =>
  getCombinationAttributeValue(variant?.attributes, {
    keyLabels: true,
    joiner: ' - ',
    reversedKeys: true,
    hideValues: true,
  }).text;

interface Reviewed {
  combination?: {
    attribute?: AttributeMap;
    attributes?: AttributeMap;
    is_verified_purchase?: boolean;
  } | null;
}

/** The variant line of a review. */
export function createCombinationString(item: Reviewed | null | undefined) {
  const combination = item?.combination;
  const pieces: string[] = [];
  for (const { name, value } of attributesOf(combination?.attribute ?? combination?.attributes)) {
    if (name === 'Non Specify') continue;
    if (WEB_ADDRESS.test(value)) pieces.unshift(`${value} ${name}`);
    else pieces.push(name);
  }
  return { ...splitSwatch(pieces.join(' - ')), isVerifiedPurchase: combination?.is_verified_purchase };
}

/** The variant as analytics names it: "Shade: Rose - Size: 30 ml", with the slug "Rose_30_ml". */
export function extractCombination(map: AttributeMap) {
  const named = specifiedAttributesOf(map)
    .filter(({ name }) => name)
    .map((attribute) => ({ ...attribute, name: attribute.name.replace(/\s{2,}/g, '').replace(/-/g, '_') }));

  return {
    combinationName: named.map(({ key, name }) => `${capitalizeFirstLetter(key)}: ${name}`).join(' - '),
    attributeSlug: named.map(({ name }) => name.replace(/\s/g, '_')).join('_'),
    combinationId: named.at(-1)?.id ?? '',
  };
}

interface WithVariants {
  default_combination?: Variant;
  combinations?: readonly Variant[] | null;
  combination?: Variant;
}

/** `extractCombination` of a product's default variant, else its first, else the one chosen. */
export const getCombinationInfo = (product: WithVariants | null | undefined) =>
  extractCombination(
    product?.default_combination?.attributes ??
      product?.combinations?.[0]?.attributes ??
      product?.combination?.attributes,
  );
