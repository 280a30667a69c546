/*
 * Fits the shared search box to the help questions; the caller keeps the typed text, since value
 * and onChangeText are passed straight on.
 */
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { SearchBox } from '@tavreno/common/ui/fields/SearchBox';
import { supportStrings } from '../supportStrings';

interface FaqSearchBoxProps {
  value: string;
  onChangeText: (text: string) => void;
}

export const FaqSearchBox = (typed: FaqSearchBoxProps) => (
  <SearchBox
    {...typed}
    clearLabel={supportStrings.clearSearch}
    name={otherServicesStrings.yourQuery}
    testID="supportSearch"
  />
);
