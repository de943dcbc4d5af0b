import { ScrollView } from 'react-native'

type ScrollViews = typeof import('./scrollViews')

// Browsers do both by themselves.
export const KeyboardAwareScrollView: ScrollViews['KeyboardAwareScrollView'] = ScrollView
export const GestureAwareScrollView: ScrollViews['GestureAwareScrollView'] = ScrollView
