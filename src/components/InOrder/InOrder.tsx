import { useFocusEffect, useNavigation } from '@react-navigation/native';
import {
  createContext,
  type PropsWithChildren,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useInsertionEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { usePause } from '@/hooks/usePause';
import { GridSpinner } from '../ListSpinner/GridSpinner';

const LONGEST_MS = 5000;

/** Holds back what stands below a block. `giveUp` runs if the page goes on without it. */
type Hold = (giveUp: () => void) => () => void;

export const Above = createContext<Hold | null>(null);

const stay = () => undefined;

/**
 * For the part of a page below `Above`, which takes `hold`. It waits until all blocks up there are known, so that none
 * pushes it down, but for a few seconds at most. Once on show it makes way for nothing, until it loads anew itself.
 */
export function useBelow(isLoading = false) {
  const outer = useContext(Above);
  const awaited = useRef(new Set<() => void>());
  const isOnShow = useRef(false);
  const [isWaiting, setWaiting] = useState(false);
  const patience = usePause(LONGEST_MS);

  const hold: Hold = useCallback(
    (giveUp) => {
      const releaseOuter = outer?.(giveUp);
      if (isOnShow.current) return releaseOuter ?? stay;
      awaited.current.add(giveUp);
      setWaiting(true);
      return () => {
        releaseOuter?.();
        awaited.current.delete(giveUp);
        setWaiting(awaited.current.size > 0);
      };
    },
    [outer],
  );

  // Before the blocks that come in the same frame: their effects run first.
  useInsertionEffect(() => {
    if (isLoading) isOnShow.current = false;
  }, [isLoading]);

  const isBare = isLoading && !isWaiting;
  // A page that another covers from the start asks for its blocks only once it is in front.
  useFocusEffect(
    useCallback(() => {
      if (!isWaiting) {
        // Blocks that have just come hold it before this page's own turn to draw.
        isOnShow.current = !isBare && awaited.current.size === 0;
        return;
      }
      patience.start(() => {
        for (const giveUp of awaited.current) giveUp();
        awaited.current.clear();
        setWaiting(false);
      });
      return patience.cancel;
    }, [isWaiting, isBare, patience]),
  );

  return { isWaiting, hold };
}

/**
 * For a block that comes with an answer: true once it is known, for which what stands below it waits. One that comes too
 * late has no room before the user's next visit, as it would push away what she may be about to touch.
 */
export function useRoom(isKnown: boolean) {
  const hold = useContext(Above);
  const navigation = useNavigation();
  const [isLate, setLate] = useState(false);
  const [wasKnown, setWasKnown] = useState(isKnown);
  if (isKnown && !wasKnown) setWasKnown(true);

  useLayoutEffect(() => (isKnown ? undefined : hold?.(() => setLate(true))), [isKnown, hold]);
  // One that is still awaited when the user leaves would push on her return, too.
  useEffect(() => {
    if (!isLate || !isKnown) return;
    if (navigation.isFocused()) return navigation.addListener('blur', () => setLate(false));
    setLate(false);
  }, [isLate, isKnown, navigation]);
  return (isKnown || wasKnown) && !isLate;
}

interface BlockProps extends PropsWithChildren {
  isKnown: boolean;
}

/** The same for a part of a page that has no component of its own. */
export const Block = ({ isKnown, children }: BlockProps) => useRoom(isKnown) && children;

/** Blocks that stand one below another. Each shows once those above it are known; until then it loads out of sight. */
export const InOrder = ({ children }: { children: ReactNode[] }) => <Blocks blocks={children} />;

function Blocks({ blocks: [first, ...others] }: { blocks: ReactNode[] }) {
  const { isWaiting, hold } = useBelow();
  const isWithinAnother = useContext(Above) !== null;
  return (
    <>
      <Above value={hold}>{first}</Above>
      {isWaiting && !isWithinAnother && <GridSpinner />}
      {others.length > 0 && (
        <View style={isWaiting && styles.waiting}>
          <Blocks blocks={others} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({ waiting: { display: 'none' } });
