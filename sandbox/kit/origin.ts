let current = 'http://127.0.0.1';

/** Where this sandbox listens; addresses inside its data begin with it. */
export const origin = () => current;

export function setOrigin(address: string) {
  current = address;
}
