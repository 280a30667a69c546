import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SCREEN_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { SelectableTile } from '../../shared/SelectableTile';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { preInfo } from './landingTexts';
import {
  commProprtyType,
  propertyTypeInfo,
  residentialPropertyTypeInfo,
  type Option,
} from './preLoginTables';

interface LookingToRowProps {
  service?: string;
  /** What can be done with a home; else with an office or a shop. */
  showRsdntl?: boolean;
  propTypeSet: (index: number) => void;
  /** Nothing is chosen, and something has to be. */
  error?: boolean;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** All stand in one row, under a larger title. */
  useTypeOfPropertyStyle?: boolean;
}

const optionsFor = (isResidential: boolean, isOneRow: boolean): readonly Option[] => {
  if (!isResidential) return commProprtyType;
  return isOneRow ? residentialPropertyTypeInfo : propertyTypeInfo;
};

const HALF = (SCREEN_WIDTH - 44) / 2;

/** What an owner wants to do with their property. */
export const LookingToRow = ({
  service = '',
  showRsdntl = false,
  propTypeSet,
  error = false,
  title = preInfo.yAreLooking,
  titleStyle,
  containerStyle,
  useTypeOfPropertyStyle = false,
}: LookingToRowProps) => {
  const isOneRow = showRsdntl && useTypeOfPropertyStyle;
  return (
    <View style={containerStyle}>
      <RoleText kind={useTypeOfPropertyStyle ? 'heading' : 'body'} style={[styles.title, titleStyle]}>
        {title}
      </RoleText>
      <View accessibilityRole="radiogroup" aria-label={title} style={styles.options}>
        {optionsFor(showRsdntl, useTypeOfPropertyStyle).map((option, index) => (
          <SelectableTile
            key={option.id}
            focused={option.id === service}
            index={index}
            onPress={propTypeSet}
            style={{ container: isOneRow ? styles.share : styles.half }}
            testID={`service_${option.id}`}
            title={option.title}
            titlesWidth={1}
          />
        ))}
      </View>
      {error && (
        <RoleText accessibilityRole="alert" kind="note" style={styles.error} tone="danger">
          {SELLER_CONSTANTS.SERVICE_ERROR}
        </RoleText>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  share: { flex: 1 },
  half: { width: HALF },
  error: { marginTop: 6 },
});
