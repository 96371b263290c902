/** The list without the product if it holds it, else with the product at its end. */
export const toggled = <Item extends { id: number }>(chosen: Item[], item: Item) =>
  chosen.some(({ id }) => id === item.id) ? chosen.filter(({ id }) => id !== item.id) : [...chosen, item];
