import { useEffect, useState } from 'react';

let hosts: ((isNewest: boolean) => void)[] = [];

function setHosts(next: typeof hosts) {
  hosts = next;
  for (const tell of hosts) tell(tell === hosts.at(-1));
}

/** True for the most recently mounted of the components that call it. */
export function useIsNewestHost() {
  const [isNewest, setIsNewest] = useState(false);
  useEffect(() => {
    setHosts([...hosts, setIsNewest]);
    return () => setHosts(hosts.filter((host) => host !== setIsNewest));
  }, []);
  return isNewest;
}
