/*
 * Shows a list of options as a sheet that is a screen of its own. It is open from the first
 * render, and once closed it leaves the route, whether or not something was chosen. A press
 * reports the key to the caller first and then closes the sheet, with a second, optional callback
 * handed to the closing.
 */
import { StyleSheet, View } from 'react-native';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { SelectableTile } from '../../../shared/SelectableTile';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';

interface OptionSheetProps {
  title: string;
  options: readonly { readonly key: number; readonly label: string }[];
  /**
   * Without a value no tile is focused, as keys are numbers and none equals undefined.
   */
  value?: number;
  onChoose: (key: number) => void;
  /** The sheet is gone. */
  whenChosen?: (key: number) => void;
  testID: string;
}

/** A route of its own that asks for one of a list. */
export const OptionSheet = ({ title, options, value, onChoose, whenChosen, testID }: OptionSheetProps) => {
  const navigation = useSellerNavigation();
  // Closing and leaving are tied here, so callers needn't navigate back themselves.
  const sheet = useSheet({ isOpen: true, onClosed: () => leaveScreen(navigation) });
  const choose = (key: number): void => {
    // Runs before the closing starts, so the choice is already handed over when whenChosen is
    // called.
    onChoose(key);
    sheet.close('button', () => whenChosen?.(key));
  };
  // The sheet may take up to 0.7 of the height: on a screen 800 high it stops at 560.
  return (
    <Sheet
      dim={0.7}
      header={
        <RoleText kind="heading" style={styles.title}>
          {title}
        </RoleText>
      }
      sheet={sheet}
      style={{ maxHeight: 0.7 * getHeight() }}
    >
      <View accessibilityRole="radiogroup" aria-label={title} style={styles.options} testID={testID}>
        {options.map(({ key, label }) => (
          <SelectableTile
            key={key}
            focused={key === value}
            onPress={() => choose(key)}
            style={{ container: {} }}
            testID={`${testID}_${key}`}
            title={label}
          />
        ))}
      </View>
    </Sheet>
  );
};

const styles = StyleSheet.create({
  title: { marginHorizontal: 20, marginBottom: 12 },
  options: { rowGap: 10, paddingHorizontal: 20, paddingBottom: 20 },
});
