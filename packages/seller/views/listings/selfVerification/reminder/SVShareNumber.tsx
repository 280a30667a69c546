/*
 * Asks for a phone number and passes it on once the field accepts it; if the store holds a share
 * link, that can be copied instead. What is typed lives in the field and is read through a ref
 * when the button is pressed, so this component has no state for it. The sending is the parent’s
 * work, and `isBusy` tells this form about it.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { copyText } from '@tavreno/common/platform/clipboard';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { FormInput } from '@tavreno/common/ui/fields/FormInput';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { UserSelectors } from '../../../shared/UserSelectors';
import { SVSelector } from '../selfVerification';
import { SVPanel } from '../SVPanel';
import { REMINDER_CONSTANTS } from './REMINDER_CONSTANTS';

interface SVShareNumberProps {
  onVerifyNumber: (number: string) => void;
  /** The reminder is on its way. */
  isBusy?: boolean;
}

const { CONTINUE, COPIED, COPY, NUMBER, NUMBER_ERROR, NUMBER_HEADER, NUMBER_TEXT, SHARE_LINK } =
  REMINDER_CONSTANTS;

/** Asks who gets the link: the seller, or somebody who will be there for them. */
export const SVShareNumber = ({ onVerifyNumber, isBusy = false }: SVShareNumberProps) => {
  const dispatch = useSellerDispatch();
  // It is only given to the field as its value. The number passed on is read back from the field,
  // so it may be somebody else’s.
  const own = useSellerSelector(UserSelectors.getUserPhoneNos);
  // While this is empty, the whole row with the copy button is left out.
  const link = useSellerSelector(SVSelector.getSVShareLinkValue);
  const field = useRef<FieldControl>(null);
  const submit = (): void => {
    // The field checks itself at this moment, and only if it passes is the number handed on,
    // without spaces around it. Before the field is mounted the ref is null and nothing happens.
    if (field.current?.checkValidation()) onVerifyNumber(field.current.value.trim());
  };
  return (
    <SVPanel
      footer={<PrimaryButton isBusy={isBusy} onPress={submit} testID="svSendLink" title={CONTINUE} />}
      testID="svShareNumber"
    >
      <RoleText kind="heading">{NUMBER_HEADER}</RoleText>
      <RoleText tone="quiet">{NUMBER_TEXT}</RoleText>
      <FormInput
        ref={field}
        disableCountryCodeSelection
        editable={!isBusy}
        errorText={NUMBER_ERROR}
        maxlength={10}
        placeholder={NUMBER}
        resourceId="svReminderNumber"
        restrictInfiniteNumber
        type="tel"
        value={own}
      />
      {link !== '' && (
        <View style={styles.link}>
          <RoleText style={styles.address} tone="quiet">
            {SHARE_LINK}
          </RoleText>
          <PressArea
            hitSlop={12}
            onPress={() => {
              // The message depends on what `copyText` returns: a falsy result leaves the press
              // without a toast.
              if (copyText(link)) dispatch(showNewToast(COPIED));
            }}
            testID="svCopyLink"
          >
            <RoleText style={styles.copy} tone="accent">
              {COPY}
            </RoleText>
          </PressArea>
        </View>
      )}
    </SVPanel>
  );
};

/**
 * The flex of `address` pushes the copy button to the far end of the row.
 */
const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', columnGap: 12, minHeight: 44 },
  address: { flex: 1 },
  copy: { textDecorationLine: 'underline' },
});
