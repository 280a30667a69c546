/*
 * Lists the reasons it is given as rows and reports the one that is pressed. A ready reason goes
 * out as its text, while the one with the id of `OTHER_REASON` calls `onOther` instead.
 */
import { StyleSheet } from 'react-native';
import { SECTIONS_HEADER } from '../../../shared/strings/SECTIONS_HEADER';
import { Screen } from '../../../ui/screens/Screen';
import { PageHeading } from './PageHeading';
import { PressRow } from './PressRow';

export interface DeleteReason {
  /**
   * Must be unique within the list, as it is the key of the row and part of its test id.
   */
  id: number;
  msg: string;
}

/** The reason that a person tells in their own words. */
export const OTHER_REASON: DeleteReason = { id: 4, msg: 'Other' };

interface AccountDeleteReasonProps {
  dark?: boolean;
  /**
   * `OTHER_REASON` isn't added here, so the list has to hold an entry with its id for that way to
   * appear.
   */
  reasons: readonly DeleteReason[];
  onReason: (reason: string) => void;
  onOther: () => void;
}

/** Asks why somebody leaves. */
export const AccountDeleteReason = ({ dark, reasons, onReason, onOther }: AccountDeleteReasonProps) => (
  <Screen contentStyle={styles.content} dark={dark} testID="deleteReasons">
    <PageHeading data={SECTIONS_HEADER.DELETE_USER_ACCOUNT.DELETE_REASON_SCREEN} />
    {reasons.map(({ id, msg }) => (
      <PressRow
        key={id}
        onPress={() => (id === OTHER_REASON.id ? onOther() : onReason(msg))}
        testID={`deleteReason${id}`}
        title={msg}
      />
    ))}
  </Screen>
);

const styles = StyleSheet.create({ content: { paddingHorizontal: 16 } });
