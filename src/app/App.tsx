import { useEffect, useState } from 'react'
import { Provider } from 'react-redux'

import { loadFonts } from '@/platform/fonts'
import { goOnInPhonesZone } from '@/platform/phoneZone'
import { AppComponent } from './AppComponent'
import { persistor } from './persistor'
import { store } from './store'

// Reading begins before anything is drawn.
const everythingRead = Promise.allSettled([persistor.restore(), loadFonts()])

/** Shows nothing until the stored state is back, so that no screen sees the initial values. */
export function App() {
  const [isRestored, setIsRestored] = useState(false)

  useEffect(() => {
    // A reminder may have started the app's code days before the user opens it.
    everythingRead.then(() => goOnInPhonesZone(() => setIsRestored(true)))
  }, [])

  return <Provider store={store}>{isRestored && <AppComponent />}</Provider>
}
