/*
 * Sets a back button and the heading in one row, as the header's title, above the tab view, which
 * keeps the chosen tab and the sample items itself, so this screen needs no state or props.
 */
import { Text } from '#/theme/Text'
import { BackButton } from '#/ui/buttons/BackButton'
import { Header } from '#/ui/headers/Header'
import { MainContainer } from '#/ui/layout/MainContainer'
import { Row } from '#/ui/layout/Row'
import { NotificationsTabView } from './NotificationsTabView'

/** What the app has to tell, some day: so far it shows samples. */
export default function NotificationsScreen() {
  return (
    <MainContainer>
      <Header
        titleAlign="left"
        title={
          <Row gap="m">
            <BackButton icon="arrow-left" size="small" noMargin />
            <Text role="heading" variant="DashboardTitle">
              Notifications
            </Text>
          </Row>
        }
      />
      <NotificationsTabView />
    </MainContainer>
  )
}
