import { useState } from 'react';

/** A mark and its count that flip at once on `toggle`, and follow every change of what the caller knows. */
export function useLikeState(isLiked: boolean, totalLike: number) {
  const fromCaller = { isLiked, totalLike, liked: isLiked, count: totalLike };
  const [state, setState] = useState(fromCaller);
  if (state.isLiked !== isLiked || state.totalLike !== totalLike) setState(fromCaller);

  const toggle = () =>
    setState((last) => ({
      ...last,
      liked: !last.liked,
      count: Math.max(0, last.count + (last.liked ? -1 : 1)),
    }));

  return { liked: state.liked, count: state.count, toggle };
}
