import { useTheme } from '../../ui/theme/useTheme'
import { TabText } from './TabText'

/** Makes a tab's label, which has another colour while the tab is in view. */
export const TabLabel = (name: string) =>
  function LabelOfTab({ focused }: { focused: boolean }) {
    const { accent, text } = useTheme().colors
    return (
      <TabText testID={`${name} text`} color={focused ? accent : text}>
        {name.toUpperCase()}
      </TabText>
    )
  }
