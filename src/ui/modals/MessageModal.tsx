import type { StyleProp, TextStyle } from 'react-native'
import { Button } from '../Button'
import { partLabels } from '../partLabels'
import { Text } from '../Text'
import { primaryText } from '../theme/textColors'
import { useTheme } from '../theme/useTheme'
import { typography } from '../typography'
import { ButtonRow } from './ButtonRow'
import { Dialog } from './Dialog'

type Props = {
  isVisible?: boolean
  /** May be empty, as for a message of a few words. */
  title: string
  text: string
  /** In the order shown. Their captions differ. */
  buttons: { caption: string; disabled?: boolean; onPress: () => void }[]
  onClose?: () => void
  /** A press beside the dialog closes it, too. */
  closesBeside?: boolean
  /** Add to the title and the text what the dialog's style and colour leave open. */
  titleStyle?: StyleProp<TextStyle>
  textStyle?: StyleProp<TextStyle>
  accessibilityLabel?: string
}

/** A question with its answers, which stays until the caller hides it. */
export function MessageModal({ title, text, buttons, ...props }: Props) {
  const theme = useTheme()
  const { h6, body1 } = typography()
  const color = primaryText(theme)
  const labels = (words: string, kind: string) => partLabels(props, `${words}, ${kind}`, words)

  return (
    <Dialog
      isVisible={props.isVisible}
      name={[title, text].filter(Boolean).join('. ')}
      backdropColor={theme.colors.backdrop}
      onClose={props.onClose}
      closesBeside={props.closesBeside}
      title={
        title && (
          <Text {...labels(title, 'text')} style={[props.titleStyle, h6, { color }]}>
            {title}
          </Text>
        )
      }
      buttons={
        <ButtonRow>
          {buttons.map(({ caption, ...button }) => (
            <Button key={caption} {...labels(caption, 'button')} size="text" {...button}>
              {caption}
            </Button>
          ))}
        </ButtonRow>
      }
    >
      <Text {...labels(text, 'text')} style={[props.textStyle, body1, { color }]}>
        {text}
      </Text>
    </Dialog>
  )
}
