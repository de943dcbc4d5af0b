import { Text } from '../../ui/Text'

type Props = { question: string }

export const QuestionLabel = ({ question }: Props) => (
  <Text variant="h5" tone="primary" numberOfLines={10} style={{ fontSize: 18, lineHeight: 24 }}>
    {question}
  </Text>
)
