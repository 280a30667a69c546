import { useEffect, useEffectEvent, useState } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { getNavFromDeeplink } from './navFromDeeplink';
import { OwnerModalsHandler, SELLER_SUPPLY_MODALS } from './OwnerModalsHandler';
import { useNavigationTransitionEnd } from './useNavigationTransitionEnd';

/** A tab that is opened later comes into its place at once, and nobody tells. */
const LONGEST_TRANSITION = 1000;

/**
 * Tells an owner's screen when it may open something of its own: it is in sight, and nothing lies over it or still moves.
 * `onReady` may be called more than once. What `onFocus` returns runs when the screen is left. Answers whether it may now.
 */
export const useOwnerScreenReady = (onFocus?: () => void | (() => void), onReady?: () => void): boolean => {
  const [isModalOpen, setModalOpen] = useState(false);
  const isFocused = useIsFocused();
  const [hasArrived, setArrived] = useState(false);
  useNavigationTransitionEnd(() => setArrived(true));
  useEffect(() => {
    const timer = setTimeout(() => setArrived(true), LONGEST_TRANSITION);
    return () => clearTimeout(timer);
  }, []);

  useEffect(
    () =>
      OwnerModalsHandler.on(SELLER_SUPPLY_MODALS.OWNER_MODAL_STATE, (told) =>
        setModalOpen(told?.open ?? false),
      ),
    [],
  );

  const focus = useEffectEvent(() => onFocus?.());
  useEffect(() => {
    if (!isFocused) return undefined;
    const leave = focus();
    return () => leave?.();
  }, [isFocused]);

  const isReady = isFocused && !isModalOpen && (hasArrived || !getNavFromDeeplink());
  useEffect(() => {
    if (isReady) onReady?.();
  }, [isReady, onReady]);
  return isReady;
};
