/*
 * Lists the device's id and the user's fields as rows, and a tap on a row copies its value. The
 * rows come from `readUser`, which the bundle supplies because each store keeps its user
 * differently. A toast confirms the copy through the same store.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { copyText } from '../../platform/clipboard';
import { PressArea } from '../../ui/buttons/PressArea';
import { Card } from '../../ui/surfaces/Card';
import { RoleText } from '../../ui/text/RoleText';
import { showNewToast } from '../../ui/toasts/toastActions';
import { getUniqueId } from '../network/deviceIds';

/**
 * Plain values only: they are compared as JSON and copied as strings.
 */
type UserFields = Readonly<Record<string, string | number | null | undefined>>;

export interface DevMenuUserInfoProps<State> {
  /** What the bundle's store knows of the user, under the names that testers know. */
  readUser: (state: State) => UserFields;
}

/** The ids by which a tester's phone and user are found in the services. */
export const DevMenuUserInfo = <State,>({ readUser }: DevMenuUserInfoProps<State>) => {
  const dispatch = useDispatch();
  // `readUser` may build a new object on each call, which would redraw the card at every change of
  // the store. Comparing the JSON text redraws it only when a value differs.
  const user = useSelector(readUser, (one, other) => JSON.stringify(one) === JSON.stringify(other));
  // Fields without a value get no row, and that includes 0 and the empty string. The user's fields
  // are spread last, so a `ga_id` among them would take the place of the device's.
  const fields = Object.entries({ ga_id: getUniqueId(), ...user }).filter(([, value]) => value);
  const copy = (name: string, value: string): void => {
    // The toast appears only if the copy is reported as done.
    if (copyText(value)) dispatch(showNewToast(`${name} Copied to clipboard`));
  };
  return (
    <Card style={styles.card}>
      <RoleText kind="heading">User - Info (Tap any item to copy)</RoleText>
      <View>
        {fields.map(([name, value]) => (
          <PressArea
            key={name}
            onPress={() => copy(name, String(value))}
            style={styles.row}
            testID={`userInfo_${name}`}
          >
            <RoleText kind="note" tone="quiet">
              {name}
            </RoleText>
            <RoleText kind="note" style={styles.value}>
              {value}
            </RoleText>
          </PressArea>
        ))}
      </View>
    </Card>
  );
};

const styles = StyleSheet.create({
  card: { rowGap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 16, minHeight: 40, paddingVertical: 6 },
  value: { flex: 1, textAlign: 'right' },
});
