import { View } from 'react-native'

export const Dashboard = () => <View />
