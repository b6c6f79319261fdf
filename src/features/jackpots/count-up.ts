import { useEffect, useState } from 'react';

const TICK = 64;
/** Those of a win of 1,000: nobody should wait longer to see what they have won. */
const MOST_TICKS = 313;

/** Larger amounts count up faster, but still take longer. */
export function getTickCount(amount: number): number {
  const speed = 1 + 0.5 * Math.log10(amount + 1);
  return Math.min(MOST_TICKS, Math.max(1, Math.ceil(((amount / 100) * (5000 / speed)) / TICK)));
}

export function useCountUpAmount({ amount }: { amount: number }): number {
  const target = Math.max(0, amount);
  const [shown, setShown] = useState(0);
  useEffect(() => {
    setShown(0);
    if (target === 0) return;
    const ticks = getTickCount(target);
    let tick = 0;
    const timer = setInterval(() => {
      tick += 1;
      setShown(tick < ticks ? (target * tick) / ticks : target);
      if (tick === ticks) clearInterval(timer);
    }, TICK);
    return () => clearInterval(timer);
  }, [target]);
  return shown;
}
