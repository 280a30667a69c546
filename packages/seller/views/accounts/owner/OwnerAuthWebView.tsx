import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { WebPage } from '@tavreno/common/ui/webPage/WebPage';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import type { OwnerRoutes } from './ownerRoutes';

/** A page to read, and to close again. Our own sites are told who reads it. */
export const OwnerAuthWebView = ({
  route: { params },
}: {
  route: { params: OwnerRoutes['TNC_AND_PP_SCREEN'] };
}) => {
  const { url, htmlContent, title = '' } = params;
  const navigation = useSellerNavigation();
  const loginAuthToken = useSellerSelector(UserSelectors.getLoginAuthToken);
  return (
    <Screen
      header={
        <View style={styles.bar}>
          <PressArea
            accessibilityLabel="Close"
            onPress={() => backPress(navigation)}
            style={styles.end}
            testID="closeWebView"
          >
            <X color={ROLES.light.text} size={22} />
          </PressArea>
          <RoleText kind="body" numberOfLines={1} style={styles.title}>
            {title}
          </RoleText>
          <View style={styles.end} />
        </View>
      }
      scroll={false}
      testID="ownerWebView"
    >
      <WebPage headers={loginAuthToken ? { loginAuthToken } : undefined} html={htmlContent} url={url} />
    </Screen>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  end: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, fontSize: 16, textAlign: 'center' },
});
