import { HeaderText3 } from '#/theme/Text'

export const AccessoriesSection = () => <HeaderText3 role="heading">Accessories</HeaderText3>
