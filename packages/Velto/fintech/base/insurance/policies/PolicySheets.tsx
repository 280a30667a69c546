/*
 * Holds the one sheet about policies that is open, and is driven from outside through a ref:
 * `openDetails` and `openLink` put a sheet into the state. The claim has no method on the handle;
 * it is reached from the details, through `onToggleRaiseModal`. Each opening raises a key, which
 * mounts the sheet afresh and tells late closings from current ones.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Policy } from '../insuranceTypes';
import { RaiseClaimContent } from './ClaimSteps';
import { InsuranceDetailModalContent } from './InsuranceDetailModalContent';
import { InsuranceModalWrapper, type CloseSheet } from './InsuranceModalWrapper';
import type { PolicyHandlers } from './PolicyActionsFooter';
import { PolicyDetailModal } from './PolicyDetailModal';
import type { QuickLink } from './quickLink';

type Shown =
  | { sheet: 'details'; policy: Policy }
  | { sheet: 'claim'; policy: Policy }
  | { sheet: 'link'; link: QuickLink };

export interface PolicySheetsHandle {
  openDetails: (policy: Policy) => void;
  openLink: (link: QuickLink) => void;
}

/**
 * `onToggleRaiseModal` is left out because this component supplies it: it replaces the details by
 * the claim for the same policy.
 */
interface PolicySheetsProps extends Omit<PolicyHandlers, 'onToggleRaiseModal'> {
  ref?: Ref<PolicySheetsHandle>;
}

/** All sheets about policies, one at a time. */
export const PolicySheets = ({ ref, ...handlers }: PolicySheetsProps) => {
  const [{ key, shown }, setSheet] = useState<{ key: number; shown?: Shown }>({ key: 0 });
  const frame = useRef<{ close: CloseSheet }>(null);
  // Each is a sheet of its own, also when the last one still slides out.
  const show = (next: Shown): void => setSheet((last) => ({ key: last.key + 1, shown: next }));
  // Stands before the early return, since the parent needs the handle just when nothing is shown
  // yet.
  useImperativeHandle(ref, () => ({
    openDetails: (policy) => show({ sheet: 'details', policy }),
    openLink: (link) => show({ sheet: 'link', link }),
  }));
  if (!shown) return null;
  // Clears the state only for the sheet it was made for. If the details have key 1 and the claim
  // opens with key 2, a late close from the details finds `last.key` at 2 and leaves the claim
  // open. The key is kept, so the next sheet still gets a new number.
  const close = (): void => setSheet((last) => (last.key === key ? { key } : last));
  if (shown.sheet === 'details')
    return (
      <PolicyDetailModal
        key={key}
        {...handlers}
        data={shown.policy}
        onClose={close}
        onToggleRaiseModal={(policy) => show({ sheet: 'claim', policy })}
        visible
      />
    );
  return (
    <InsuranceModalWrapper key={key} ref={frame} onClose={close} visible>
      {shown.sheet === 'claim' ? (
        <View style={styles.claim}>
          <RaiseClaimContent selectedItem={shown.policy} />
        </View>
      ) : (
        <InsuranceDetailModalContent
          data={shown.link}
          onPressClose={(whenGone) => frame.current?.close(whenGone)}
        />
      )}
    </InsuranceModalWrapper>
  );
};

const styles = StyleSheet.create({ claim: { paddingHorizontal: 24 } });
