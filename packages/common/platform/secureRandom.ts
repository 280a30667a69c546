// Hermes has no random source of its own: this gives it the phone's, as `crypto.getRandomValues`.
import 'react-native-get-random-values';
