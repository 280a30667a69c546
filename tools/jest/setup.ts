// Stand-ins for what only a phone has.
import { jest } from '@jest/globals';

jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'));
