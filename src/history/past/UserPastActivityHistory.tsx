import { StyleSheet } from 'react-native'
import { Container } from '../../ui/Container'
import { useTheme } from '../../ui/theme/useTheme'
import { formatPastTime } from './formatPastTime'
import { PastHistoryTable } from './PastHistoryTable'
import { usePastList } from './usePastList'

/** The player's activities in the lottery's previous system. */
export const UserPastActivityHistory = () => (
  <Container style={styles.screen}>
    <PastHistoryTable
      list={usePastList('pastActivities')}
      titleColor={useTheme().colors.white}
      columns={[
        {
          title: 'Date/Time',
          share: 25,
          textOf: ({ createTime }) => formatPastTime(createTime),
        },
        { title: 'Activity', share: 25, textOf: ({ type }) => type },
        { title: 'Details', share: 35, textOf: ({ description }) => description },
        { title: 'Points', share: 15, isNumber: true, textOf: ({ value }) => value },
      ]}
    />
  </Container>
)

const styles = StyleSheet.create({ screen: { flex: 1 } })
