import { useState } from 'react';
import { RgExitModal } from './RgExitModal';

/** The way out of a step: whoever would lose what they told is asked to stay. */
export const useLeaving = (hasChanges: boolean, leave: () => void) => {
  const [isAsking, setAsking] = useState(false);
  const stay = (): void => setAsking(false);
  return {
    goBack: hasChanges ? () => setAsking(true) : leave,
    question: (
      <RgExitModal
        isVisible={isAsking}
        onClose={stay}
        onCross={stay}
        onDontExit={stay}
        onExit={() => {
          stay();
          leave();
        }}
      />
    ),
  };
};
