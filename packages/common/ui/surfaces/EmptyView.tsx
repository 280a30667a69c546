import { View } from 'react-native';
import { globalStyles } from '../style/globalStyles';

/** Takes the room it is given and shows nothing. */
export const EmptyView = () => <View style={globalStyles.flex} />;
