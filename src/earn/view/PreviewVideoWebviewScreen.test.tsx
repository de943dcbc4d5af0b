import { createStackNavigator } from '@react-navigation/stack'
import { act, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import type { ComponentType } from 'react'
import { resetSelectedReward } from '../../actions/rewards/rewards'
import { NavigationUtil } from '../../foundation/navigation/NavigationUtil'
import { renderNavigator } from '../../testing/renderNavigator'
import { withSandbox } from '../../testing/sandbox'
import { PreviewVideoWebviewScreen } from './PreviewVideoWebviewScreen'
import { ViewUrlScreen } from './ViewUrlScreen'

withSandbox()

test('a preview keeps its video after the player has visited a reward without one', async () => {
  const { Navigator, Screen } = createStackNavigator()
  const { store } = renderNavigator(
    <Navigator>
      <Screen
        name="Activity"
        component={ViewUrlScreen as ComponentType}
        initialParams={{ activityId: 1002, isVideo: true }}
      />
      <Screen
        name="PreviewVideoWebViewScreen"
        component={PreviewVideoWebviewScreen as ComponentType}
      />
      <Screen name="Reward">{() => null}</Screen>
    </Navigator>,
  )
  await userEvent.click(await screen.findByText('Watch Video'))
  const videoUrl = () => screen.getByTitle<HTMLIFrameElement>('Page').src
  expect(videoUrl()).toMatch(/new-games$/)
  act(() => NavigationUtil.navigate('Reward'))
  act(() => void store.dispatch(resetSelectedReward()))
  act(() => NavigationUtil.back())
  expect(videoUrl()).toMatch(/new-games$/)
})
