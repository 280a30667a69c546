import { useEffect, useEffectEvent, useState } from 'react';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { fetchReasonsForStatus, type StatusReason } from '../listingActions';
import { ListingStatusSelectors } from '../writes/listingStatus';

/** Those that stand out among the reasons. */
export const REASON_IDS = { OTHER: 31, HIDDEN: 94, RENTED_HERE: 127, RENTED_ELSEWHERE: 128 } as const;

const { getReasonsForActivation, getReasonsForDeletion, getAreReasonsMissing } = ListingStatusSelectors;

/** The reasons that one may give for a status, and what the seller says. Those that nobody has asked for yet are loaded. */
export const useStatusReasons = (status: string) => {
  const dispatch = useSellerDispatch();
  const reasons = useSellerSelector(
    status === SELLER_CONSTANTS.LISTING_TYPE_ACTIVE ? getReasonsForActivation : getReasonsForDeletion,
  );
  const areMissing = useSellerSelector((state) => getAreReasonsMissing(state, status));
  const [reason, setReason] = useState<StatusReason>();
  const [text, setText] = useState('');
  const load = (): void => void dispatch(fetchReasonsForStatus({ status }));
  const loadAtStart = useEffectEvent(() => {
    if (!reasons.length) load();
  });
  useEffect(() => loadAtStart(), []);

  const isOther = reason?.id === REASON_IDS.OTHER;
  return {
    reasons: reasons.filter(({ id }) => id !== REASON_IDS.HIDDEN),
    areMissing: areMissing && !reasons.length,
    load,
    reason,
    /** What was typed belongs to the reason that asks for it. */
    choose: (chosen: StatusReason): void => {
      setReason(chosen);
      if (chosen.id !== REASON_IDS.OTHER) setText('');
    },
    text,
    setText,
    isOther,
    isComplete: reason !== undefined && (!isOther || text.trim() !== ''),
  };
};

export type ChosenReason = ReturnType<typeof useStatusReasons>;
